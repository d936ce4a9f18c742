namespace Tarvenor.Ui.Framework.Pictures;

/// Whose tier a frame shows.
public enum TierFrameType
{
    Monsters = 0,
    Troops = 1,
}
