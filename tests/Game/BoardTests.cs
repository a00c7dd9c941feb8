/*
 * Lays cards on a battle field inside a stage and checks what the slots show and whom an action
 * hits. Laid makes the field the scene "Battle" and lets it start; after that time moves only when
 * Pass steps frames, so a test alternates between giving an order and letting time go by. Results
 * are read from the scene objects or from field.Damage, and Expected works out the wanted damage
 * from the card's own rules.
 */
using Fortress.Gallery;
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// xunit runs the tests of one collection one after the other, so these do not overlap with others
/// that name GameRun.
/// </summary>
[Collection(nameof(GameRun))]
public class BoardTests
{
    const float Frame = .1f;

    /// <summary>
    /// What stands on a slot when these cards are laid there one after the other: the powers that can be seen, from below, each with
    /// its marker.
    /// </summary>
    [Theory]
    [InlineData(Party.OPP, "GRGN GNBS", "1×3 2×2 3×3", "GangBoss")]
    [InlineData(Party.OPP, "GNBS RLDS", "1", "RulerOfDarkness")]
    [InlineData(Party.OPP, "GNBS RLDS GR", "1 2", "Griffin")]
    [InlineData(Party.OPP, "WZRD BOMB", "1×5", "Wizard")]
    [InlineData(Party.PLY, "ZUS DVL", "1 2×5", "Devil")]
    [InlineData(Party.PLY, "DVL MUM", "1", "Devil")]
    public void A_card_shows_its_own_values_and_leaves_the_rest_as_the_card_before_it(Party side, string codes, string powers, string sound)
    {
        BattleField field = Laid(new BattleField(), out Stage stage);
        BattleSlot slot = field.Board[side, 4];
        // Twelve flags serve both sides: the player's slot 4 raises flag 3 (4 - 1), the opponent's
        // slot 4 raises flag 9 (6 + 4 - 1).
        bool[] ready = new bool[12];
        foreach (Card card in codes.Split(' ').Select(code => Cards.Find(code)!))
        {
            (slot.Data.Id, slot.Data.Power, slot.Data.Power1, slot.Data.Power2) = (card.Id(3), 1, 2, 3);
            // Without this the flag raised by the card before would count for the next one.
            Array.Clear(ready);
            field.Board.Add(new Runner(slot.Load(card, ready)));
            Pass(stage, Frame);
            Assert.DoesNotContain(true, ready);
            Pass(stage, .2f);
            Assert.Equal(side == Party.PLY ? 3 : 9, Assert.Single(Enumerable.Range(0, 12), i => ready[i]));
        }

        string Seen(int line)
        {
            // A hidden box gives nothing, a visible one its visible texts and a space. As the
            // powers are 1, 2 and 3, a number tells its line: "1 2" means that the third box is
            // hidden.
            SceneObject box = slot.Find($"SpecBox{line + 1}")!;
            return box.Active ? string.Concat(box.Children.OfType<Text>().Where(text => text.Active).Select(text => text.Value)) + " " : "";
        }
        Assert.Equal(powers, $"{Seen(0)}{Seen(1)}{Seen(2)}".TrimEnd());
        Assert.Equal($"SoundHit_{sound}", slot.HitSound.Clip!.Name);
    }

    /// <summary>Whom each power hits, from below.</summary>
    [Theory]
    [InlineData("ARLV", "power skull")]
    [InlineData("GNBS", "power side-power target")]
    [InlineData("IBVK", "power power")]
    public void Powers_that_mean_different_things_look_different(string code, string signs)
    {
        Card card = Cards.Find(code)!;
        var face = new BattleCardFace(card, 250);
        face.Show(card, new BattleCard(), fullHealth: 0);
        Assert.Equal(signs.Split(' ').Select(sign => $"card-parts/{sign}"),
            Enumerable.Range(1, card.Battle.PowerLines).Select(line => ((Picture)face.Find($"SpecBox{line}")!).Texture));
    }

    sealed class Runner(IEnumerable<Wait> steps) : Component
    {
        protected override void Started() => Run(steps);
    }

    public static readonly TheoryData<string> Codes = [.. Cards.All.Select(card => card.Code)];

    [Theory]
    [MemberData(nameof(Codes))]
    public void An_action_from_any_slot_to_any_other_ends_and_hits_whom_it_should_once(string code)
    {
        string six = string.Join(' ', Enumerable.Repeat(code, 6));
        Card card = Cards.Find(code)!;
        Party side = card.Deck == Deck.BD ? Party.PLY : Party.OPP;
        BattleField field = Laid(side == Party.PLY ? new(player: six) : new(opponent: six), out Stage stage);

        for (int from = 1; from <= 6; from++)
        {
            for (int to = 1; to <= 6; to++)
            {
                // The 36 actions share one field, so the damage of the action before has to go
                // first.
                field.Damage.Clear();
                field.Act(side, from, to);
                Pass(stage, 4.8f);
                Assert.False(field.World.Assets.GameSceneData.ActioninPlaying, $"{code} from {from} to {to} never ends.");
                Assert.Equal(Expected(card, side, from, to), field.Damage);
            }
        }
    }

    [Fact]
    public void A_card_of_the_opponent_that_is_early_waits_for_its_turn()
    {
        BattleField field = Laid(new BattleField(), out Stage stage);
        field.Act(Party.OPP, 2, 3);
        GameSceneData data = field.World.Assets.GameSceneData;
        // Set before the first frame passes, so that the action already meets the other side's
        // turn when it starts.
        data.Turn = true;
        Pass(stage, 5);
        Assert.Empty(field.Damage);
        data.Turn = false;
        Pass(stage, 5);
        Assert.NotEmpty(field.Damage);
    }

    /// <summary>
    /// A hit on "self" names its slot alone, another one also the way, as in HitCard2toCard5. The
    /// lists are compared in order, so a hit that lands twice fails the test as well.
    /// </summary>
    static IEnumerable<string> Expected(Card card, Party side, int self, int target) =>
        from hit in card.Action.Hits
        from slot in Places.Of(hit.Place, target, self)
        select hit.Place == "self" ? $"{hit.Damage}_Card{slot}_{side}" : $"{hit.Damage.TrimEnd('_')}_HitCard{self}toCard{slot}_{side}";

    static BattleField Laid(BattleField field, out Stage stage)
    {
        stage = new Stage();
        stage.Scenes["Battle"] = () => field;
        stage.Load("Battle");
        Pass(stage, 1);
        return field;
    }

    static void Pass(Stage stage, float seconds)
    {
        // Steps whole frames: .2 seconds take two, .25 would take three.
        for (float time = 0; time < seconds; time += Frame)
            stage.Frame(Frame);
    }
}
