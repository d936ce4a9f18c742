namespace Tarvenor.WorldMap.Entities;

/// <summary>A catalogue's slot for a model, which may be empty.</summary>
public readonly record struct BatchContainerWrapper(BatchContainer? m_batchContainer)
{
    public Entry[] Entries => m_batchContainer?.m_entries ?? [];

    public static BatchContainerWrapper Of(params Entry[] entries) => new(new BatchContainer(entries));
}
