/*
 * Shows one player's profile in two steps. Build lays the ground, the title and the close button,
 * and puts a place for the inquiry's answer into the content object. Fill is called from outside
 * once the data has come, empties that object and builds the stage with the player, three tiles
 * and two columns in it. The numbers are looked up by name, so the keys in the tables here must be
 * known to the player's data as well as to Labels.Profile.
 */
namespace Fortress.Game;

/// <summary>A player before the arena that their cups lead to, and below it what they have achieved in attack and defence.</summary>
/// <param name="inquiry">By which the server is asked for the player.</param>
public sealed class ProfilePage(Inquiry inquiry) : Page
{
    /// <summary>
    /// From the top down: the tiles, 140 high, end at 1054, which leaves 28 above Columns.
    /// </summary>
    const float StageHeight = 884, FirstTile = 914, Columns = 1082;

    static readonly (string Icon, string Value)[] Greatest = [("allWins", "all_Won_count"), ("cardsFound", "Cards_Found"), ("cup", "maxCupDoc")];

    /// <summary>Of each kind of battle; BD_ or FD_ goes before the names.</summary>
    static readonly (string Icon, string Value)[] Battles =
        [("wonReport", "Won_count"), ("threeStars", "3Score_Won"), ("star", "total_Score"), ("killed", "total_Killed")];

    /// <summary>
    /// Kept apart from the ground and the title, so that Fill can clear it without touching them.
    /// It is added before the ribbon and the close button, which therefore stay above it.
    /// </summary>
    readonly SceneObject content = new();

    protected override string[] Expected =>
        ["profile/evening", "panels/attack", "panels/defence", "badge-rings/sash", "stars/level", "profile/plate", "tiles/value", "tiles/value-dark", "lights/warm"];

    protected override void Build()
    {
        Add(new Picture("grounds/lists") { Size = Size });
        Add(content).Add(new AnswerPlace(inquiry) { Middle = (540, 960) });
        Add(new Ribbon(Labels.Home.Profile, Tone.Red, 500, 104, 58) { Middle = (540, 88) });
        AddClose(this, (84, 92));
    }

    /// <summary>Shows a player of whom all is known. Until then an hourglass turns.</summary>
    /// <param name="face">The avatar as whom the player is shown.</param>
    public void Fill(Profile_LB_User_Data_Class player, string? face)
    {
        // Takes away the answer's place or an earlier filling, so the page can be filled again.
        content.Clear();
        Arena arena = Tables.Arenas.At(player.cup);
        // The arena's picture is as large as the page and moved up by 190; clipping keeps it from
        // reaching below the stage.
        SceneObject stage = content.Add(new SceneObject { Size = (Width, StageHeight), Clips = true });
        stage.Add(new Picture(PictureOf.Arena(arena.Number)) { Y = -190, Size = Size });
        stage.Add(new Picture("profile/evening") { Size = stage.Size });
        AddPlayer(stage, player, face, arena);
        content.Add(new Picture("panels/gold-line") { Y = StageHeight });

        // Runs from right to left, at x = 716, 372 and 28, with gaps of 8 between the tiles.
        for (int i = 0; i < Greatest.Length; i++)
            content.Add(new Achievement(Greatest[i].Icon, Greatest[i].Value, player, "tiles/value", 336, 140)).At = (716 - i * 344, FirstTile);
        AddColumn(player, 548, "attack", Labels.Cards.Attack, Tone.Red, "BD_");
        AddColumn(player, 28, "defence", Labels.Cards.Defence, Tone.Blue, "FD_");
    }

    static void AddPlayer(SceneObject stage, Profile_LB_User_Data_Class player, string? face, Arena arena)
    {
        stage.Add(new Flag(216, player.Flag, player.FlagStiker) { At = (66, 196) });
        stage.Add(new Picture("badge-rings/sash") { At = (798, 196) });
        // A missing badge leaves its place on the sash empty, and the others don't move up.
        string?[] badges = [player.Badg1, player.Badg2, player.Badg3];
        for (int place = 0; place < badges.Length; place++)
        {
            if (badges[place] is string tier)
                stage.Add(new Badge(140, tier) { Middle = (906, 304 + place * 158) });
        }

        // Adds its brightness to what is already drawn, so it has to come after the arena and
        // before the face.
        stage.Add(new Picture("lights/warm") { Size = (760, 760), Middle = (540, 386), Blend = SKBlendMode.Plus, Opacity = .6f });
        stage.Add(new Picture(PictureOf.Avatar(face)) { Size = (324, 324), Middle = (540, 372) });
        stage.Add(new LevelStar(66) { Middle = (540, 540) }).Number.Value = $"{player.level}";
        stage.Add(new Picture("profile/plate") { Middle = (540, 660) });
        stage.Add(new NamePlate(player.userName ?? "", player.QuintarTicket, 400, 60, Align.Middle) { Middle = (540, 654) });

        stage.Add(new Chip(Labels.Arena(arena.Number), 290, 60, Palette.Gold) { At = (556, 756) });
        stage.Add(new CupCount(player.cup, 250, 66) { At = (270, 753) });
    }

    /// <summary>
    /// The prefix in values and a name from Battles make the key: "BD_" and "Won_count" give
    /// "BD_Won_count".
    /// </summary>
    void AddColumn(Profile_LB_User_Data_Class player, float x, string side, string title, Tone tone, string values)
    {
        SceneObject column = content.Add(new Picture($"panels/{side}") { At = (x, Columns + 12), Size = (504, 796) });
        for (int i = 0; i < Battles.Length; i++)
            column.Add(new Achievement(Battles[i].Icon, values + Battles[i].Value, player, "tiles/value-dark", 464, 166)).At = (20, 66 + i * 178);
        // Added last to lie over the panel, whose top edge it overlaps by rising 31 above it.
        column.Add(new Ribbon(title, tone, 330, 78, 46) { Middle = (252, 8) });
    }

    /// <summary>A number, and of what it is one.</summary>
    sealed class Achievement : SceneObject
    {
        /// <summary>
        /// The icon stands on the right and the text gets the rest. With 336 by 140, side is 81.2
        /// and right 214.8, while the icon begins at 234.8, so 20 stay free between them.
        /// </summary>
        public Achievement(string icon, string value, Profile_Data_Class player, string ground, float width, float height)
        {
            Size = (width, height);
            Add(new Picture(ground) { Size = Size });
            float side = height * .58f, right = width - side - 40;
            Add(new Picture($"icons-gold/{icon}") { Size = (side, side), Middle = (width - side / 2 - 20, height / 2 - 2) });
            Add(new Text($"{player.Int(value)}", TextStyle.Number(56, 4) with { Align = Align.Right }) { Size = (right, height * .62f), Y = height * .04f });
            // First throws if no label has this key, so a new entry in the tables needs its line
            // in Labels.Profile too.
            Add(new Text(Labels.Profile.First(line => line.Value == value).Text, TextStyle.Label(31, 2) with { Align = Align.Right, Colour = Palette.SecondText })
            {
                At = (16, height * .54f),
                Size = (right - 16, height * .36f),
            });
        }
    }
}
