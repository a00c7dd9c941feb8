/*
 * Pins down the arithmetic of a battle: whom a named blow hurts and by how much, how cards grow,
 * when they may strike again and when it all ends. Damage.Parse reads a blow's name, and Do then
 * changes the health of the cards in place. Numbers and Six turn texts such as "40 15 7" into
 * powers and cards, so that a case reads as a row of slots 1 to 6.
 */
using Fortress.Rules;

namespace Fortress.Tests.Data;

public class DamageTests
{
    /// <summary>Health of six cards before and after a blow. The one who strikes has 50 health and the given powers.</summary>
    [Theory]
    [InlineData("Power_HitCard2toCard5_PLY", "40 15 7", "100 100 100 100 100 100", "100 100 100 100 60 100")]
    [InlineData("Power_HitCard3toCard3_OPP", "25 0 0", "10 10 10 10 10 10", "10 10 -15 10 10 10")]
    [InlineData("Power1_HitCard6toCard1_PLY", "40 15 7", "100 100 100 100 100 100", "85 100 100 100 100 100")]
    [InlineData("Damage1_2_HitCard3toCard1_PLY", "40 15 0", "50 60 70 80 90 100", "10 45 55 80 90 100")]
    [InlineData("Damage1_5_HitCard1toCard4_PLY", "25 5 0", "30 30 30 30 30 30", "25 25 25 5 25 25")]
    [InlineData("_1Plus5_HitCard1toCard4_PLY", "25 5 0", "30 30 30 30 30 0", "25 25 25 5 25 -5")]
    [InlineData("GangBS_HitCard2toCard5_OPP", "30 20 10", "100 100 100 100 100 100", "90 90 90 80 70 80")]
    [InlineData("DamageGB_HitCard2toCard1_OPP", "30 20 10", "100 100 100 100 100 100", "70 80 80 90 90 90")]
    [InlineData("PropToPower_HitCard6toCard2_OPP", "40 12 0", "60 51 60 60 60 60", "60 39 60 60 60 60")]
    [InlineData("PropToPower_HitCard6toCard2_OPP", "40 12 0", "60 50 60 60 60 60", "60 10 60 60 60 60")]
    public void A_blow_takes_health_from_those_whom_it_reaches(string name, string powers, string before, string after)
    {
        // Slots count from 1 in the name. Damage1_2_HitCard3toCard1 takes Power, 40, from slot 1
        // and Power1, 15, from slots 2 and 3.
        Damage damage = Damage.Parse(name)!;
        int[] power = Numbers(powers);
        BattleCard[] own = Six("50 50 50 50 50 50"), others = Six(before);
        (own[damage.From - 1].Power, own[damage.From - 1].Power1, own[damage.From - 1].Power2) = (power[0], power[1], power[2]);

        damage.Do(own, others);
        // Health doesn't stop at zero: 10 less 25 is -15. With PropToPower a target of 51 loses
        // Power1, 12, but one of 50 loses Power, 40.
        Assert.Equal(Numbers(after), others.Select(card => card.Health));
        // Names end in _PLY or _OPP, yet Do strikes the second side for both.
        Assert.All(own, card => Assert.Equal(50, card.Health));
    }

    [Fact]
    public void A_card_can_hurt_itself()
    {
        BattleCard[] own = Six("50 50 20 50 50 50"), others = Six("9 9 9 9 9 9");
        own[2].Power1 = 8;
        // The card pays with its own Power1: 20 less 8 is 12.
        Damage.Parse("RevHealth_Card3_PLY")!.Do(own, others);
        Assert.Equal([50, 50, 12, 50, 50, 50], own.Select(card => card.Health));
        Assert.All(others, card => Assert.Equal(9, card.Health));
    }

    /// <summary>
    /// A slot beyond six, no side at the end, a target for RevHealth, and a name without any blow:
    /// Parse answers null and doesn't throw.
    /// </summary>
    [Theory]
    [InlineData("Power_HitCard7toCard1_PLY")]
    [InlineData("Power_HitCard1toCard1")]
    [InlineData("RevHealth_HitCard1toCard2_PLY")]
    [InlineData("EndActionPlaying_PLY")]
    public void Other_names_do_no_damage(string name) => Assert.Null(Damage.Parse(name));

    /// <summary>Every card in slot 2 strikes slot 4: what six cards with 200 health lose, by the powers 10, 3 and 1.</summary>
    [Theory]
    [InlineData("STR", "0 0 0 10 0 0")]
    [InlineData("ECHD", "0 0 0 20 0 0")]
    [InlineData("HRP", "0 0 0 10 10 0")]
    [InlineData("GRGN", "0 0 0 10 10 10")]
    [InlineData("SPX", "0 0 0 10 3 0")]
    [InlineData("FRFT", "10 0 0 10 0 0")]
    [InlineData("WZRD", "0 0 0 50 0 0")]
    [InlineData("DVL", "3 3 3 10 3 3")]
    [InlineData("ANBT", "0 0 0 10 3 3")]
    [InlineData("GNBS", "1 1 1 10 3 3")]
    [InlineData("ARLV", "0 0 0 10 0 0", 3)]
    [InlineData("IBVK", "0 0 0 3 0 0")]
    public void A_card_strikes_as_its_table_says(string code, string lost, int ownLoss = 0)
    {
        BattleCard[] own = Six("50 50 50 50 50 50"), others = Six("200 200 200 200 200 200");
        (own[1].Power, own[1].Power1, own[1].Power2) = (10, 3, 1);
        // The blows of a plan fall on the same cards, so their losses add up.
        foreach (Blow blow in ActionPlan.Of(new ActionName(Cards.Find(code)!, 2, 4)).Blows)
            Damage.Parse(blow.Damage)!.Do(own, others);
        Assert.Equal(Numbers(lost), others.Select(card => 200 - card.Health));
        // Of these cards ARLV alone hurts itself, by its Power1 of 3.
        Assert.Equal(ownLoss, 50 - own[1].Health);
    }

    /// <summary>
    /// Power1 serves as the percentage. WBLK grows in power: 37 and 25 percent make 46.25, cut to
    /// 46. RLDS grows in health: 67 and 3 percent make 69.01, cut to 69.
    /// </summary>
    [Theory]
    [InlineData("WBLK", 60, 37, 25, 60, 46)]
    [InlineData("WBLK", 60, 10, 5, 60, 10)]
    [InlineData("RLDS", 67, 35, 3, 69, 35)]
    public void Growth_is_cut_to_whole_numbers(string code, int health, int power, int percent, int newHealth, int newPower)
    {
        var card = new BattleCard { Health = health, Power = power, Power1 = percent };
        card.Grow(Cards.Find(code)!.Action.Grows!);
        Assert.Equal((newHealth, newPower), (card.Health, card.Power));
    }

    /// <summary>
    /// A killed card holds nobody up, nor does one with health 0 that isn't marked as killed yet. A
    /// single living card that hasn't struck keeps the others used.
    /// </summary>
    [Theory]
    [InlineData("uuuuuk", "-----k")]
    [InlineData("uuuuu-", "uuuuu-")]
    [InlineData("ukkkkk", "-kkkkk")]
    [InlineData("uuuuu0", "------")]
    public void Cards_strike_again_when_all_that_live_have_struck(string before, string after)
    {
        BattleCard[] cards = [.. before.Select(state => new BattleCard { Health = state is 'k' or '0' ? 0 : 9, Used = state == 'u', Killed = state == 'k' })];
        BattleCard.RestoreUsed(cards);
        Assert.Equal(after, string.Concat(cards.Select(card => card.Killed ? 'k' : card.Used ? 'u' : '-')));
    }

    /// <summary>
    /// Six fallen on either side end it at once. Otherwise turn 16 does, unless kills and losses
    /// are equal: 3 to 3 goes on.
    /// </summary>
    [Theory]
    [InlineData(15, 5, 4, false)]
    [InlineData(16, 5, 4, true)]
    [InlineData(16, 3, 3, false)]
    [InlineData(3, 6, 0, true)]
    [InlineData(3, 0, 6, true)]
    public void A_battle_ends_when_a_side_has_fallen_or_after_fifteen_turns(int turn, int kills, int losses, bool isOver) =>
        Assert.Equal(isOver, Ending.IsReached(turn, kills, losses));

    static int[] Numbers(string text) => [.. text.Split(' ').Select(int.Parse)];
    static BattleCard[] Six(string health) => [.. Numbers(health).Select(value => new BattleCard { Health = value })];
}
