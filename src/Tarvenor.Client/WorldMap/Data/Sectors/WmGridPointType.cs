namespace Tarvenor.WorldMap.Data;

/// <summary>A corner of a terrain tile.</summary>
public enum WmGridPointType { LowerLeft, LowerRight, UpperLeft, UpperRight }
