namespace Fortress.Game;

/// <summary>How things stand with what is written; each is the name of a picture.</summary>
enum FieldState { Idle, Focused, Filled, Wrong, Right }

/// <summary>The sunk ground of a field. The line around it says how things stand.</summary>
sealed class Well(string folder) : Picture(PictureOf(folder, FieldState.Idle))
{
    public FieldState State
    {
        get;
        set
        {
            if (value != field)
                Texture = PictureOf(folder, field = value);
        }
    }

    // The others are wanted at the very moment in which something happens.
    protected override void Prepare(Textures textures)
    {
        foreach (FieldState state in Enum.GetValues<FieldState>())
        {
            if (PictureFile.Find(PictureOf(folder, state)) is not null)
                _ = textures[PictureOf(folder, state)];
        }
    }

    static string PictureOf(string folder, FieldState state) => folder + state.ToString().ToLowerInvariant();
}
