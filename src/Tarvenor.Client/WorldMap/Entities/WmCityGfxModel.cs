namespace Tarvenor.WorldMap.Entities;

/// The meshes of one look of a city.
public sealed record WmCityGfxModel(Entry[] Entries);
