/*
 * Shows the name, description, level or maximum level of the divine power chosen with
 * SetDivinePowerId. Setting a different id requests an update without delay, and UpdateContent
 * starts listening for divine power data once there is something to show.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one datum of a divine power.</summary>
public sealed class UiDivinePowerValue : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        Description = 1,
        /// <summary>The number of researched levels.</summary>
        Level = 3,
        MaxLevel = 4,
    }

    string m_divinePowerId = "";

    [Authored] public DataType m_dataType;

    public void SetDivinePowerId(string id)
    {
        if (id == m_divinePowerId) return;
        m_divinePowerId = id;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_dataType == DataType.Invalid || m_divinePowerId == "") return;
        UpdateEventType(UiLogicEventType.DivinePowersData);
        // The provider counts levels from 0, so a level of 0 is shown as 1, and -1 as 0. The
        // maximum is shown as supplied, without adding 1.
        SetText(m_dataType switch
        {
            DataType.Name => UiTextTools.GetDivinePowerName(m_divinePowerId),
            DataType.Description => UiTextTools.GetDivinePowerDescription(m_divinePowerId),
            DataType.Level => $"{Data.DivinePowersDataProvider.GetLevel(m_divinePowerId) + 1}",
            _ => $"{Data.DivinePowersDataProvider.GetMaxLevel(m_divinePowerId)}",
        });
    }
}
