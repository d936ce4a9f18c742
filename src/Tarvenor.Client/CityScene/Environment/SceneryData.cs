namespace Tarvenor.CityScene.Environment;

/// Where the small things of the city and its surroundings stand. The content tool scatters them, for it knows how the land lies.
public sealed class SceneryData : DataAsset
{
    /// Numbers for each thing: x, y, z, turn in degrees, size.
    const int Numbers = 5;

    /// By the path of the mesh.
    public Dictionary<string, float[]> Things { get; set; } = [];

    public static Matrix4x4[] PlacesOf(float[] numbers)
    {
        var places = new Matrix4x4[numbers.Length / Numbers];
        for (int i = 0; i < places.Length; i++)
        {
            var n = numbers.AsSpan(i * Numbers, Numbers);
            places[i] = MeshBuilder.Place(new(n[0], n[1], n[2]), n[3], n[4]);
        }
        return places;
    }
}
