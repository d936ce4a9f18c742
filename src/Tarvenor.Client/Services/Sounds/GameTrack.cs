namespace Tarvenor.Services.Sounds;

/// Looping music and ambient sounds. The content tool generates them: a new value needs an entry there.
public enum GameTrack
{
    Login,
    // One for each side of the city: the same piece with different lead instruments.
    Palace,
    War,
    Protection,
    Wealth,
    WorldMap,
    /// For the screens that show a guardian or a captive on a stage.
    Guardians,

    /// Waves and birds.
    River,
    Fire,
    /// Plays while a march fights on the map.
    Battle,
}
