namespace Tarvenor.WorldMap.Entities;

/// <summary>The meshes that make up one model of a catalogue.</summary>
public sealed class BatchContainer(params Entry[] entries)
{
    public readonly Entry[] m_entries = entries;
}
