namespace Fortress.Engine;

/// <summary>Something with a face and a back, such as a card: swing or tilt it, and the side that can be seen is shown.</summary>
public class TwoSided : SceneObject
{
    public TwoSided(SceneObject face, SceneObject back)
    {
        (Face, Back) = (Add(face), Add(new SceneObject { Name = "Back" }));
        Size = Back.Size = face.Size;
        Back.Add(back);
        Back.Active = false;
        Add(new Sides(this));
    }

    public SceneObject Face { get; }
    public SceneObject Back { get; }

    /// <summary>Whether the face is turned to the player.</summary>
    public bool ShowsFace => MathF.Cos(Swing * MathF.PI / 180) * MathF.Cos(Tilt * MathF.PI / 180) >= 0;

    // The back has been turned over together with the face, so it must lie there mirrored to be read.
    void ShowOneSide()
    {
        Face.Active = ShowsFace;
        Back.Active = !ShowsFace;
        bool overhead = MathF.Cos(Tilt * MathF.PI / 180) < 0;
        (Back.ScaleX, Back.ScaleY) = overhead ? (1, -1) : (-1, 1);
    }

    sealed class Sides(TwoSided one) : Component
    {
        /// <summary>After all that may have turned it in this frame.</summary>
        protected internal override int Order => 2000;

        protected internal override void Update() => one.ShowOneSide();
    }
}
