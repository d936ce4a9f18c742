namespace Tarvenor.WorldMap.Entities;

/// <summary>One mesh of a catalogue's model, with its default material and any alternatives.</summary>
public sealed class Entry(Mesh mesh, params Material[] materials)
{
    public const int s_defaultMaterialIndex = 0;

    public readonly Mesh m_mesh = mesh;
    public readonly Material[] m_material = materials;
}
