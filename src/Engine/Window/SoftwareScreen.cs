namespace Fortress.Engine;

/// <summary>Skia drawing with the processor, straight into the pixels that the system shows.</summary>
sealed unsafe class SoftwareScreen(SDL_Window* window) : Screen(window)
{
    public override void Show() => SDL_UpdateWindowSurface(Window);

    protected override SKSurface Create(int width, int height)
    {
        SDL_Surface* pixels = SDL_GetWindowSurface(Window);
        if (pixels is null)
            throw new InvalidOperationException($"The window can't be drawn on: {SDL_GetError()}");
        var shape = new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        return SKSurface.Create(shape, pixels->pixels, pixels->pitch);
    }
}
