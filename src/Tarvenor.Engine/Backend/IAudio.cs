namespace Tarvenor.Engine;

/// Where sounds come out. Nothing here ever throws because a device is missing or vanishes.
interface IAudio : IDisposable
{
    /// None if nothing can be heard now.
    IVoice? Open(SoundClip clip, bool loop);
    /// Each frame: refills what plays on and on.
    void Feed();
}

/// One sound that is being heard, until it is disposed of.
interface IVoice : IDisposable
{
    /// 1 leaves the sound as it is.
    void SetGain(float gain);
    void SetPitch(float pitch);
}
