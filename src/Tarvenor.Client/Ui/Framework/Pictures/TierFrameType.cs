namespace Tarvenor.Ui.Framework.Pictures;

/// The kinds of objects that have a frame by tier.
public enum TierFrameType
{
    Monsters = 0,
    Troops = 1,
}
