namespace Tarvenor.CityScene.Environment;

/// The positions of plants, boats and other small objects around the city. The content tool computes them, because it knows the terrain.
public sealed class SceneryData : DataAsset
{
    /// Values per object: x, y, z, rotation in degrees, size.
    const int Numbers = 5;

    /// The values of all objects, by the path of their mesh.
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
