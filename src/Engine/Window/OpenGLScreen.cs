namespace Fortress.Engine;

/// <summary>Skia drawing with OpenGL.</summary>
sealed unsafe class OpenGLScreen : Screen
{
    const uint EightBitColour = 0x8058;
    const int StencilBits = 8;

    readonly SDL_GLContextState* context;
    readonly GRContext skia;
    GRBackendRenderTarget? target;

    OpenGLScreen(SDL_Window* window, SDL_GLContextState* context, GRContext skia) : base(window)
    {
        this.context = context;
        this.skia = skia;
    }

    /// <summary>What a window must be told before it is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <summary>Null where no OpenGL context can be made or Skia can't use it.</summary>
    public static OpenGLScreen? TryCreate(SDL_Window* window)
    {
        SDL_GLContextState* context = SDL_GL_CreateContext(window);
        if (context is null)
            return null;

        // Skia asks for EGL functions as well; Mesa answers with some that crash in a GLX context.
        using var functions = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (functions is not null && GRContext.CreateGl(functions) is GRContext skia)
            return new OpenGLScreen(window, context, skia);
        SDL_GL_DestroyContext(context);
        return null;
    }

    public override void Show()
    {
        skia.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Dispose()
    {
        base.Dispose();
        target?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }

    protected override SKSurface Create(int width, int height)
    {
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, EightBitColour));
        return SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
