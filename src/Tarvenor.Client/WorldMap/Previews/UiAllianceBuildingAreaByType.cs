namespace Tarvenor.WorldMap.Previews;

/// <summary>Where in a preview the buildings of one type are framed.</summary>
public sealed record UiAllianceBuildingAreaByType(AllianceBuildingType Type, RectTransform Transform);
