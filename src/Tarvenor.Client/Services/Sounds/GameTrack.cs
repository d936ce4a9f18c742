namespace Tarvenor.Services.Sounds;

/// What goes on and on: music, and what is heard of the world. The content tool makes each of them: a new one needs a line there.
public enum GameTrack
{
    Login,
    // One for each side of the city. They are the same piece, led by other instruments.
    Palace,
    War,
    Protection,
    Wealth,
    WorldMap,
    /// On the stage where the player looks at his guardians, or at captives.
    Guardians,

    /// Water at the shore, and birds.
    River,
    Fire,
    /// Weapons, while a march fights on the map.
    Battle,
}
