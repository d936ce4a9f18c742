namespace Tarvenor.WorldMap.Data;

/// Whether the strategic map comes or goes, and whether without a transition.
public readonly record struct WmMinimapEnableParams(bool m_enable, bool m_instant);
