namespace Fortress.Game;

/// <summary>One of both players at the edge of the board: name and level, the cards that they have killed, and their stars.</summary>
public sealed class PlayerPlate : SceneObject
{
    public PlayerPlate(Party party, BattleSide side, SoundPlayer[] chimes)
    {
        Size = (580, 96);
        Add(new Picture(party == Party.PLY ? "battle/plate-player" : "battle/plate-opponent") { Size = Size });
        LevelStar level = Add(new LevelStar(46) { Middle = (522, 48) });
        Add(new Text("", TextStyle.Number(38) with { Align = Align.Right }) { At = (230, 4), Size = (230, 52) })
            .Add(new PlayerNameManager_GameScenes(party));
        Add(new Picture("tokens-small/skull") { Size = (38, 38), Middle = (441, 70) });
        Text kills = Add(new Text("", TextStyle.Number(32, 2.5f)) { Middle = (402, 71) });
        RatingStars stars = Add(new RatingStars(30) { Middle = (116, 48) });

        Add(new Standing(side, level.Number, kills));
        Add(new AddScore(party, side, stars, chimes));
        Animator = Add(new Animator()).On($"AddScore_{party}", new Clip(.4f)
            .Scale(1, 1.08f, end: .12f).Scale(null, 1, Ease.OutBack, .12f)
            .At(.1f, $"Add_Score_{party}_Anim"));
    }

    /// <summary>"AddScore_PLY" or "AddScore_OPP" lets one more star appear.</summary>
    public Animator Animator { get; }

    sealed class Standing(BattleSide side, Text level, Text kills) : Component
    {
        (int Level, int Kills) shown = (-1, -1);

        protected override void Update()
        {
            if (shown == (side.level, side.NumberKilledCard))
                return;
            shown = (side.level, side.NumberKilledCard);
            level.Value = $"{shown.Level}";
            kills.Value = $"{shown.Kills}";
            kills.Beat(1.6f, .35f);
        }
    }

    /// <summary>Shows the new star at the moment that the clip names: "Add_Score_PLY_Anim" or "Add_Score_OPP_Anim".</summary>
    sealed class AddScore(Party party, BattleSide side, RatingStars stars, SoundPlayer[] chimes) : Component, IAnswerEvents
    {
        public Action? AnswerTo(string name) => name == $"Add_Score_{party}_Anim" ? Show : null;

        void Show()
        {
            stars.Gain(side.Score);
            chimes[side.Score - 1].Play();
        }
    }
}
