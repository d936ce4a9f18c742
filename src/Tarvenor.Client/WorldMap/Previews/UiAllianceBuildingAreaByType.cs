namespace Tarvenor.WorldMap.Previews;

/// Where in a preview the buildings of one type are framed.
public sealed record UiAllianceBuildingAreaByType(AllianceBuildingType Type, RectTransform Transform);
