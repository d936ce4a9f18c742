using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The table of all levels of a power.</summary>
public sealed class UiDivinePowerModifierList : UiList
{
    [Authored] public UiModifierValue m_modifierName;

    /// <summary>Returns false for a power that only unlocks something: a table with one level would repeat its name.</summary>
    public static bool HasLevels(string id) =>
        Data.DivinePowersDataProvider.GetMaxLevel(id) > 1 || Data.DivinePowersDataProvider.GetModifierType(id, 0) != UiDivinePowerType.Unlock;

    public void Initialize(string id)
    {
        var powers = Data.DivinePowersDataProvider;
        m_modifierName.PreventUpdate = !powers.HasValidModifierTarget(id);
        if (m_modifierName.PreventUpdate) m_modifierName.SetTextManually("");
        m_modifierName.Set(id, 0);
        BeginRefill();
        for (int level = 0; level < powers.GetMaxLevel(id); level++) ((UiDivinePowerModifierLevel)AddEntry()).Initialize(id, level);
        EndRefill();
    }
}
