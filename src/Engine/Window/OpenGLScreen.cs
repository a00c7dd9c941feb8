using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>Skia drawing with OpenGL.</summary>
sealed unsafe partial class OpenGLScreen : Screen
{
    const uint EightBitColour = 0x8058, RendererName = 0x1F01, VersionNumber = 0x1F02;
    const int StencilBits = 8;

    /// <summary>OpenGL without a graphics card: Skia does the same work itself in a third of the time.</summary>
    static readonly string[] Imitations = ["llvmpipe", "softpipe", "swrast", "Software", "SwiftShader", "GDI Generic"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GRContext skia;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    OpenGLScreen(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
    }

    /// <summary>What must be said before the window is made.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        // Where no driver can be loaded, SDL's first try is an error to X, at which Xlib would end the game.
        if (SDL_GetCurrentVideoDriver() == "x11")
            XSetErrorHandler(&GoOn);
        if (!OperatingSystem.IsMacOS())
            return;
        // A Mac gives more than OpenGL 2 only to those who ask for it.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
    }

    /// <summary>Null where no graphics card answers, or Skia can't use it.</summary>
    public static OpenGLScreen? TryCreate(SDL_Window* window)
    {
        SDL_GLContextState* context = window is null ? null : SDL_GL_CreateContext(window);
        if (context is null)
            return null;

        // Skia takes OpenGL 2 as well, but writes shaders for it that need version 3, and draws nothing more once one of them has failed.
        if (!Imitations.Any(Ask(RendererName).Contains) && Ask(VersionNumber) is not ['1' or '2', ..])
        {
            // Skia asks for EGL functions as well; Mesa answers with some that crash in a GLX context.
            using var functions = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            if (functions is not null && GRContext.CreateGl(functions) is GRContext skia)
                return new OpenGLScreen(window, context, skia);
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    public override void Draw(int width, int height, Action<SKCanvas> frame)
    {
        if (surface is null || target is null || target.Width != width || target.Height != height)
        {
            surface?.Dispose();
            target?.Dispose();
            target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, EightBitColour));
            surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        frame(surface.Canvas);
    }

    public override SKImage Picture()
    {
        using SKImage drawn = surface!.Snapshot();
        return drawn.ToRasterImage(ensurePixelData: true);
    }

    public override void Show()
    {
        skia.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }

    static string Ask(uint what)
    {
        var glGetString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return glGetString is null ? "" : Marshal.PtrToStringUTF8(glGetString(what)) ?? "";
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int GoOn(nint display, nint error) => 0;
}
