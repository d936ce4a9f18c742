namespace Tarvenor.WorldMap.Entities;

/// <summary>Holds the template of the throne. Only the first configured entry is used.</summary>
public sealed class WmGfxThroneWars(WmGfxManager.SThroneWarsLocation[] locations)
{
    readonly WmThroneWarsLocationGfxModel? m_location = locations is [var first, ..] ? new(first.m_template) : null;

    public WmThroneWarsLocationGfxModel? GetLocation() => m_location;
}
