namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>The record of a row in a list of alliances.</summary>
public sealed class UIAllianceListEntryData(int index, int allianceId) : UiIndexedListEntryData(index)
{
    public readonly int m_allianceId = allianceId;
}
