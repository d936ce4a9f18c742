namespace Tarvenor.Engine;

/// The sound output. It never throws if a device is missing or gets disconnected.
interface IAudio : IDisposable
{
    /// Returns null if no sound can be played at the moment.
    IVoice? Open(SoundClip clip, bool loop);
    /// Called each frame to refill the buffers of looping sounds.
    void Feed();
}

/// A playing sound, which stops when it is disposed of.
interface IVoice : IDisposable
{
    /// 1 keeps the original volume.
    void SetGain(float gain);
    void SetPitch(float pitch);
}
