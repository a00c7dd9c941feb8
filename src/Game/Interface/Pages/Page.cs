namespace Fortress.Game;

/// <summary>
/// Something that lies above the scene for a while and takes all taps. It is put together when it opens, appears as soon as its
/// pictures are there, and is gone when it has closed. What must go on without it lies beside it, not in it.
/// </summary>
public abstract class Page : Control
{
    /// <summary>Nobody waits longer for a picture.</summary>
    const float Patience = .5f;

    readonly Life life;

    protected Page()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Opacity = 0;
        life = Add(new Life());
    }

    /// <summary>Called when it has been closed, by the player or by <see cref="Close"/>.</summary>
    public Action? Closed { get; set; }

    /// <summary>Adds all that the player sees on it.</summary>
    protected abstract void Build();

    /// <summary>Pictures of what the server's answer will bring: they are made ready while it is asked.</summary>
    protected virtual string[] Expected => [];

    protected override void Prepare(Textures textures)
    {
        foreach (string picture in Expected)
            _ = textures[picture];
    }

    /// <summary>Of a page that fades in: its first frame can be seen already.</summary>
    protected const float FirstOpacity = .1f;

    /// <summary>The motion with which it comes. Its pictures are there, and it can be seen from now on.</summary>
    protected virtual void Appear()
    {
        Opacity = FirstOpacity;
        this.FadeTo(1, .18f);
    }

    /// <summary>The motion with which it goes.</summary>
    protected virtual Tween Leave() => this.FadeTo(0, .12f, Ease.InQuad);

    /// <summary>Lets it go softly. Whoever closes it twice closes it once.</summary>
    public void Close()
    {
        if (!Shown || Leaves)
            return;
        Leaves = true;
        Leave().Then(() =>
        {
            if (Parent is PagePlace place)
                place.Active = false;
            else
                Destroy();
            Closed?.Invoke();
        });
    }

    /// <summary>Whether its red button does anything now.</summary>
    protected virtual bool MayClose => true;

    /// <summary>What its red button does.</summary>
    protected virtual void Dismiss()
    {
        if (MayClose)
            Close();
    }

    /// <summary>Adds the red button that closes it to a part of it.</summary>
    protected void AddClose(SceneObject part, (float X, float Y) middle)
    {
        IconButton button = part.Add(new IconButton("close", Tone.Red, 96) { Name = "Close", Always = true });
        button.Middle = middle;
        button.Clicked = () =>
        {
            if (MayClose)
                Dismiss();
            else
                button.Shake();
        };
    }

    /// <summary>Starts a timed sequence that ends with the page.</summary>
    protected Sequence Run(IEnumerable<Wait> steps) => life.Run(steps);

    IEnumerable<Wait> Open()
    {
        yield return Wait.Until(() => Stage!.Textures.AreReadyFor(this), Patience);
        if (Leaves)
            yield break;
        Opacity = 1;
        Appear();
    }

    sealed class Life : Component
    {
        protected override void Created()
        {
            // Nobody writes in what lies below.
            Stage.Keyboard.Field = null;
            ((Page)Object).Build();
        }

        protected override void SwitchedOn() => Run(((Page)Object).Open());

        public new Sequence Run(IEnumerable<Wait> steps) => base.Run(steps);
    }
}
