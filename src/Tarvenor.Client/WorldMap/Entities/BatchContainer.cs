namespace Tarvenor.WorldMap.Entities;

/// The meshes that make up one model of a catalogue.
public sealed class BatchContainer(params Entry[] entries)
{
    public readonly Entry[] m_entries = entries;
}
