namespace Tarvenor.WorldMap.Views;

/// <summary>The sides and inner corners at which a tile borders on another owner. "Top" is towards smaller y.</summary>
[Flags]
public enum WmRegionBorders : byte { None = 0, Left = 1, Right = 2, Top = 4, Bottom = 8, TopLeft = 16, TopRight = 32, BottomLeft = 64, BottomRight = 128 }
