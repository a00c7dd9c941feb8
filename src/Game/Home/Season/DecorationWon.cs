/*
 * Plays the scene in which a won decoration is revealed. Build lays out lights, picture, ribbon,
 * comment and button, and Play then runs the steps in order: the reveal, a burst of sparks, the
 * comment, the button. IsFlag picks both the picture and the reveal, Unfurl for a flag and Press
 * for a sticker. Play works on the objects that Build stored in the fields, so Build has to come
 * first.
 */
namespace Fortress.Game;

/// <summary>A flag or a sticker out of the season: light uncovers the flag, the sticker is pressed into its wax.</summary>
public sealed class DecorationWon(Decoration won) : Hall("fire", (540, 720))
{
    /// <summary>Seconds after which so much of the flag is still covered.</summary>
    static readonly (float After, float Covered)[] Uncovering = [(.2f, .4f), (.2f, .2f), (.1f, .08f), (.1f, 0)];

    Picture picture = null!, edge = null!;
    SceneObject comment = null!;
    Particles sparks = null!;
    ContinueButton button = null!;

    bool IsFlag => Tables.Badges.Decorations.Flags.Contains(won);

    protected override void Build()
    {
        Add(new Picture("lights/warm") { Size = (1250, 1250), Middle = (540, 740), Opacity = .6f });
        // The flag turns about the middle of its top edge, so it swings as if hung there; 310 +
        // 460 / 2 puts that point at 540, in line with the sticker.
        picture = IsFlag
            ? Add(new Picture($"flags-large/{won.Name}") { Size = (460, 920), At = (310, 290), Pivot = (.5f, 0) })
            : Add(new Picture($"flag-stickers-large/{won.Name}") { Size = (600, 600), Middle = (540, 730) });
        // Starts inactive because only Unfurl uses it; for a sticker it stays unseen.
        edge = Add(new Picture("lights/round") { Size = (190, 1100), Middle = (540, 770), Blend = SKBlendMode.Plus, Tint = 0xFFFFE9A0, Active = false });
        sparks = Add(new Particles(Sparks) { At = (390, 560), Size = (300, 340), Runs = false });
        Add(new Ribbon(won.Title, Tone.Purple, 820, 136, 76) { Middle = (540, 170) });
        comment = Add(new Text(won.Comment, TextStyle.Label(52, 4)) { At = (60, 1300), Size = (960, 180) });
        button = Add(new ContinueButton(1620) { Clicked = Close });
    }

    protected override IEnumerable<Wait> Play()
    {
        comment.Active = false;
        UISoundEffectController_HomeScenes.UISound_ShowNextReward_Play = true;
        // Hands on each wait of the reveal, so the sparks and the sound come only after it has run
        // through.
        foreach (Wait wait in IsFlag ? Unfurl() : Press())
            yield return wait;
        sparks.Burst(70);
        UISoundEffectController_HomeScenes.RewardClaimed_Play = true;
        yield return new Wait(.25f);
        comment.Active = true;
        comment.Land(.8f, .2f);
        yield return new Wait(.4f);
        // Comes .65 seconds after the burst, when the comment is already landing.
        button.Come();
    }

    /// <summary>The cloth is uncovered from the left, in the steps in which light runs over it.</summary>
    IEnumerable<Wait> Unfurl()
    {
        picture.CutRight = .6f;
        picture.Turn = 5;
        picture.TurnTo(0, 1.1f, Ease.OutElastic);
        edge.Active = true;
        // Sets the light on the edge of the cloth before the first wait; otherwise it would stand
        // at 540 for .4 seconds and then jump.
        PlaceEdge();
        yield return new Wait(.4f);
        foreach ((float after, float covered) in Uncovering)
        {
            // Starts from where the last step ended, so the cover moves on without a jump.
            float from = picture.CutRight;
            yield return Wait.For(this.Tween(from, covered, after, now =>
            {
                picture.CutRight = now;
                PlaceEdge();
            }, Ease.InOutQuad));
        }
        // Nobody waits for this fade: Play goes on to the sparks while the light goes out.
        edge.FadeTo(0, .25f);
    }

    /// <summary>
    /// The uncovered part ends at this x. With the flag at 310 and 460 wide, a CutRight of .6 gives
    /// 310 + 460 * .4 = 494, and 0 gives the right edge, 770.
    /// </summary>
    void PlaceEdge() => edge.Middle = (picture.X + picture.Width * (1 - picture.CutRight), 770);

    /// <summary>The seal comes down on the wax, which gives way a little.</summary>
    IEnumerable<Wait> Press()
    {
        (picture.Scale, picture.Opacity) = (3, 0);
        picture.FadeTo(1, .15f);
        // Only the fall is waited for. The shake and the squash below start at the impact and run
        // on while Play bursts the sparks.
        yield return Wait.For(picture.ScaleTo(1, .26f, Ease.InCubic));
        this.Shake(18, .35f);
        // Wider and flatter for .07 seconds, then back to its own shape; the second tween hangs on
        // the end of the first, as both change Scale.
        picture.Tween(Property.Scale, (1.12f, .9f), .07f).Then(() => picture.Tween(Property.Scale, (1, 1), .5f, Ease.OutElastic));
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        Most = 110,
        Life = (.6f, 1.5f),
        Speed = (300, 1300),
        Air = 2,
        Gravity = (0, 500),
        Size = (12, 38),
        Colours = [0xFFFFE08A, 0xFFFFFFFF, 0xFFFF9A3A],
        Motley = true,
        Opacities = [1, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
