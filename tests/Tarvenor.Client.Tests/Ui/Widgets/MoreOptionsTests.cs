/*
 * Checks that the visible entries of the more-options menu have label keys known to
 * LocalizationManager, and that a hidden entry is left out.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class MoreOptionsTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Every_entry_has_its_text()
    {
        SceneTexts.Need();
        var menu = new MoreOptionsDefinition();
        Assert.All(menu.GetVisibleOptions(), o => Assert.True(LocalizationManager.KeyExists(o.m_labelKey), o.m_labelKey));
        // Set after the first query, so the visible options must reflect later changes.
        menu.OptionsList[0].m_hidden = true;
        Assert.DoesNotContain(menu.OptionsList[0], menu.GetVisibleOptions());
    }
}
