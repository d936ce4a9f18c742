namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>The kinds of objects that have a frame by tier.</summary>
public enum TierFrameType
{
    Monsters = 0,
    Troops = 1,
}
