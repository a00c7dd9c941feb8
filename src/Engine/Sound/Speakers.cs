using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Engine;

/// <summary>Brings the mixed sound to the machine's speakers. Where there are none, the game plays on in silence until some come.</summary>
public sealed class Speakers : IDisposable
{
    /// <summary>Milliseconds to wait for the last sound to die away. Speakers that stand still never take it.</summary>
    const int LongestFarewell = 150;

    static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(2);

    readonly float[] block = new float[Mixer.Block];
    readonly Mixer mixer;
    readonly PeriodicTimer looks = new(BetweenLooks);
    readonly Task opening = Task.CompletedTask;
    unsafe SDL_AudioStream* stream;
    GCHandle self;

    public Speakers(Mixer mixer)
    {
        this.mixer = mixer;
        SilenceAlsa();
        self = GCHandle.Alloc(this);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            opening = Open();
    }

    public unsafe void Dispose()
    {
        looks.Dispose();
        opening.Wait();
        mixer.Asleep = true;
        SpinWait.SpinUntil(() => !mixer.Heard || mixer.IsSilent, LongestFarewell);
        mixer.Heard = false;
        if (stream is not null)
            SDL_DestroyAudioStream(stream);
        self.Free();
    }

    // From then on SDL itself goes along when the player plugs in others.
    async Task Open()
    {
        do
            mixer.Heard = TryOpen();
        while (!mixer.Heard && await looks.WaitForNextTickAsync().ConfigureAwait(false));
    }

    unsafe bool TryOpen()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundClip.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
        return stream is not null && SDL_ResumeAudioStreamDevice(stream);
    }

    // Where there is no sound card, ALSA would fill the terminal with its reasons.
    static unsafe void SilenceAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa) && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Ignore(byte* file, int line, byte* function, int error, byte* message)
    {
    }

    // Called by the system's sound thread whenever it runs short.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Fill(nint speakers, SDL_AudioStream* stream, int missing, int total)
    {
        var self = (Speakers)GCHandle.FromIntPtr(speakers).Target!;
        for (int bytes = self.block.Length * sizeof(float); missing > 0; missing -= bytes)
        {
            self.mixer.Mix(self.block);
            fixed (float* samples = self.block)
                SDL_PutAudioStreamData(stream, (nint)samples, bytes);
        }
    }
}
