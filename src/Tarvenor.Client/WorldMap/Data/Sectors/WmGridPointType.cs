namespace Tarvenor.WorldMap.Data;

/// A corner of a terrain tile.
public enum WmGridPointType { LowerLeft, LowerRight, UpperLeft, UpperRight }
