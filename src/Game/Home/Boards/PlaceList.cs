namespace Fortress.Game;

/// <summary>The best players of one arena or of all: the first three on their steps, the others in rows below.</summary>
sealed class PlaceList : ScrollView
{
    const float Floor = 700, FirstRow = 736, Step = 138, PlaceSeconds = .16f;

    readonly SceneObject podium;
    readonly List<SceneObject> places = [];
    SceneObject? first;

    public PlaceList()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight - 312);
        Y = 312;
        Margin = 30;
        podium = Content.Add(new SceneObject { Size = (Width, Floor), Clips = true });
        podium.Add(new Picture("lights/round") { Size = (1900, 1300), Middle = (540, 240), Tint = 0xFF4E7DFF, Blend = SKBlendMode.Plus, Opacity = .55f });
        podium.Add(new Picture("lights/rays") { Size = (1700, 1700), Middle = (540, 230), Tint = 0xFFFFE3A0, Blend = SKBlendMode.Plus, Opacity = .2f });
        podium.Add(new Picture("lights/warm") { Size = (760, 760), Middle = (540, 230), Blend = SKBlendMode.Plus, Opacity = .45f });
        Content.Add(new Picture("panels/gold-line") { Size = (Width, 9), Y = Floor });
    }

    /// <summary>Where the player stands; null when that isn't on this board.</summary>
    public SceneObject? Own { get; private set; }

    /// <summary>A tap on a place opens the profile of whoever stands there.</summary>
    public required Action<int> Tapped { get; init; }

    /// <summary>Nobody stands on it any more.</summary>
    public void Empty()
    {
        foreach (SceneObject place in places)
            place.Destroy();
        places.Clear();
        Own = first = null;
    }

    /// <summary>Adds the next place. The first step always stands before the others.</summary>
    public void Place(Ranked player)
    {
        Button place = player.Place <= 3
            ? podium.Add(new PodiumStep(player, Floor))
            : Content.Add(new PlaceRow(player) { At = (40, FirstRow + (player.Place - 4) * Step) });
        place.Clicked = () => Tapped(player.Place);
        places.Add(place);
        if (player.IsPlayer)
            Own = place;
        if (player.Place == 1)
            first = place;
        first?.ToFront();
        if (!place.Shown)
            return;
        place.Opacity = 0;
        place.FadeTo(1, PlaceSeconds);
    }
}
