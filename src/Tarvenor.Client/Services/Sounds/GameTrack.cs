namespace Tarvenor.Services.Sounds;

/// The music of the game. The content tool makes each of them: a new one needs a line there.
public enum GameTrack
{
    Login,
    // One for each side of the city. They are the same piece, led by other instruments.
    Palace,
    War,
    Protection,
    Wealth,
}
