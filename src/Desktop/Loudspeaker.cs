using System.Runtime.InteropServices;
using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Plays what the game's mixer gives. Where there is no sound device it stays silent.</summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void FillBuffer(void* samples, uint frames);

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    private readonly SoundMixer mixer;
    private readonly FillBuffer fill; // held here, as the sound device alone would not keep it alive
    private readonly Task opening;
    private AudioStream stream;

    public Loudspeaker(SoundMixer mixer)
    {
        this.mixer = mixer;
        fill = Fill;
        opening = Task.Run(Open); // finding the device can take longer than the first picture may
    }

    private void Open()
    {
        if (OperatingSystem.IsLinux())
            Quieten();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return;
        stream = Raylib.LoadAudioStream(SoundMixer.SampleRate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(fill));
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>ALSA fills the terminal where there is no sound device.</summary>
    private static void Quieten()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            _ = ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static void Ignore()
    {
    }

    private void Fill(void* samples, uint frames) => mixer.Fill(new Span<float>(samples, (int)frames * 2));

    /// <summary>A sound server that has ended or hangs never answers. The game must not wait for it: it still has the data folder.</summary>
    public void Dispose() => Task.Run(Close).Wait(patience);

    private void Close()
    {
        opening.Wait();
        if (!Raylib.IsAudioDeviceReady())
            return;
        Raylib.StopAudioStream(stream);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }
}
