namespace Tarvenor.WorldMap.Data;

/// <summary>Whether the strategic map comes or goes, and whether without a transition.</summary>
public readonly record struct WmMinimapEnableParams(bool m_enable, bool m_instant);
