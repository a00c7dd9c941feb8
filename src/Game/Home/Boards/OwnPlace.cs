namespace Fortress.Game;

/// <summary>The player's own place, at the foot of the page as long as it can't be seen in the list. A tap leads there.</summary>
sealed class OwnPlace : SceneObject
{
    const float Seconds = .22f, MiddleOfList = 700;

    readonly PlaceList board;
    bool isUp;

    public OwnPlace(Ranked player, PlaceList board)
    {
        this.board = board;
        Size = (Stage.CanvasWidth, 176);
        Y = Stage.CanvasHeight;
        Add(new Picture("menu/band"));
        Add(new PlaceRow(player) { At = (40, 34), Always = true }).Clicked = () => board.ScrollTo(board.Own!, .5f, MiddleOfList);
        Add(new Watch());
    }

    void Follow()
    {
        bool away = board.Shown && board.Own is { } own && !IsSeen(own);
        if (away == isUp)
            return;
        isUp = away;
        this.MoveTo(0, Stage.CanvasHeight - (away ? Height : 0), Seconds, away ? Ease.OutBack : Ease.InQuad);
    }

    bool IsSeen(SceneObject own)
    {
        float top = own.Y - board.Position;
        return top > -own.Height / 2 && top + own.Height < board.Height + 20;
    }

    sealed class Watch : Component
    {
        protected override void Update() => ((OwnPlace)Object).Follow();
    }
}
