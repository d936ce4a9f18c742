namespace Tarvenor.Engine;

/// <summary>The sound output. It never throws if a device is missing or gets disconnected.</summary>
interface IAudio : IDisposable
{
    /// <summary>Returns null if no sound can be played at the moment.</summary>
    IVoice? Open(SoundClip clip, bool loop);
    /// <summary>Called each frame to refill the buffers of looping sounds.</summary>
    void Feed();
}

/// <summary>A playing sound, which stops when it is disposed of.</summary>
interface IVoice : IDisposable
{
    /// <summary>1 keeps the original volume.</summary>
    void SetGain(float gain);
    void SetPitch(float pitch);
}
