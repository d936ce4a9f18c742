namespace Tarvenor.WorldMap.Marches;

/// How a moving march is drawn.
public enum RunningMarchType { Marker, MilitaryTroop, TradingTroop, SpyTroop }
