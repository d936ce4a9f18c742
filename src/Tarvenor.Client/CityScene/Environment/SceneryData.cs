namespace Tarvenor.CityScene.Environment;

/// <summary>The positions of plants, boats and other small objects around the city. The content tool computes them, because it knows the terrain.</summary>
public sealed class SceneryData : DataAsset
{
    /// <summary>Values per object: x, y, z, rotation in degrees, size.</summary>
    const int Numbers = 5;

    /// <summary>The values of all objects, by the path of their mesh.</summary>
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
