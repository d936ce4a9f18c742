/*
 * Shows the name, yield, duration or restriction of the ceremony chosen with SetCeremonyId. A new
 * id requests an update, and UpdateContent then reads the current values from the ceremony
 * provider.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one datum of a ceremony.</summary>
public sealed class UiCeremonyValue : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        /// <summary>The worship that it yields.</summary>
        Outcome = 1,
        /// <summary>In seconds.</summary>
        Duration = 2,
        Restriction = 3,
    }

    long m_ceremonyId = -1;

    [Authored] public DataType m_dataType;

    /// <summary>Returns false if this ceremony is shown already.</summary>
    public bool SetCeremonyId(long id, bool delayed = false)
    {
        if (id == m_ceremonyId) return false;
        m_ceremonyId = id;
        NotifyDirty(delayed);
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Until there is both a data type and an id, the text is left alone and no ceremony events
        // are requested here.
        if (m_dataType == DataType.Invalid || m_ceremonyId < 0) return;
        // This comes before the status check so that a ceremony that is still unknown is drawn
        // when a later event brings its data.
        UpdateEventType(UiLogicEventType.CeremonyData);
        var ceremonies = Data.CeremoniesDataProvider;
        if (ceremonies.GetStatus(m_ceremonyId) == UiCeremonyState.Invalid) return;
        // The last arm serves Restriction, the one type left after Invalid has been ruled out
        // above.
        SetText(m_dataType switch
        {
            DataType.Name => UiTextTools.GetCeremonyName(ceremonies.GetLocaKey(m_ceremonyId)),
            DataType.Outcome => UiTextTools.FormatResourceValue(ceremonies.GetAmount(m_ceremonyId)),
            DataType.Duration => $"{ceremonies.GetDurationSecs(m_ceremonyId)}",
            _ => UiTextTools.FormatCeremonyRestriction(ceremonies.GetRestriction(m_ceremonyId)),
        });
    }
}
