using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Base class for views that show one alliance. They are not refreshed until they have one.</summary>
public abstract class UiAllianceView : UiServerDrivenView
{
    int m_allianceId = -1;

    /// <summary>-1 if the view shows no alliance.</summary>
    public int AllianceId
    {
        get => m_allianceId;
        set
        {
            if (value == m_allianceId) return;
            m_allianceId = value;
            OnAllianceIdChanged();
        }
    }

    protected static IAllianceDataProvider Provider => Data.AllianceDataProvider;

    protected bool IsOwnAlliance => m_allianceId == Data.PlayerDataProvider.GetAllianceId();
    /// <summary>True if the player leads his own alliance, whichever alliance the view shows.</summary>
    protected static bool IsLeader => Provider.GetOwnRank() == UiAllianceRank.Leader;

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (m_allianceId != -1) base.NotifyDirty(delayedUpdate);
    }

    protected virtual void OnAllianceIdChanged() => NotifyDirty();

    /// <param name="memberIndex">The member whom the action would affect, or -1.</param>
    protected bool HasPermission(UiAlliancePermission permission, int memberIndex = -1) => Provider.HasPermission(permission, memberIndex, m_allianceId);

    /// <summary>Looks up a text about alliances by the last part of its key.</summary>
    protected static string Localize(string key) => UiTextTools.Localize("base.alliances", key, useCache: false);
}
