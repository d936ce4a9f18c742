namespace Tarvenor.WorldMap.Entities;

/// <summary>The meshes of one look of a city.</summary>
public sealed record WmCityGfxModel(Entry[] Entries);
