/*
 * Drives tabs, a foldout list and a stepped slider with simulated clicks and checks the state they
 * end in. xUnit makes a new instance for each test, so the constructor loads the page and steps it
 * before each body, and Dispose tears it down afterwards.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Sliders;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>Uses the gallery's page like a player.</summary>
public sealed class TabsAndFoldsTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public TabsAndFoldsTests()
    {
        _rig.Load("Gallery.TabsAndSliders");
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Tabs()
    {
        var tabs = _rig.Find<UiTabList>("Tabs");
        Assert.Equal((3, 0), (tabs.GetEntryCount(), tabs.GetSelectedIndex()));
        _rig.Click(tabs.GetEntry(2)!);
        Assert.Equal(2, tabs.GetSelectedIndex());
        // Disabled is the reverse of selected: entry 2 was clicked, so its switcher alone is
        // enabled.
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(i => ((UiTabListButton)tabs.GetEntry(i)!).m_selectedStyleSwitcher!.Disabled));
    }

    [Fact]
    public void Folding_lists_take_rows_while_they_are_closed()
    {
        var list = _rig.Find<UiFoldoutList>("Folding");
        _rig.Click(list.m_toggle.m_button);
        Assert.False(list.SceneObject.ActiveSelf);
        list.AddEntry(3);
        Assert.Equal((4, false), (list.GetEntryCount(), list.SceneObject.ActiveSelf));
        _rig.Click(list.m_toggle.m_button);
        Assert.True(list.SceneObject.ActiveSelf);
        list.EnableFoldoutComponent(false);
        Assert.Equal((false, false), (list.IsComponentVisible, list.SceneObject.ActiveSelf));
    }

    [Fact]
    public void Steps_of_a_slider()
    {
        var slider = _rig.Find<UiMappedValuesSlider>("Line");
        var told = new List<(int, float)>();
        slider.OnValueChanged += (step, value) => told.Add((step, value));
        for (int i = 0; i < 4; i++) _rig.Click(slider.m_nextButton);
        _rig.Click(slider.m_prevButton);
        // Four clicks forward give three reports, because the third already reaches the last step.
        // The click back then reports step 2 with its mapped value 2.
        Assert.Equal([(1, 1), (2, 2), (3, 5), (2, 2)], told);
    }
}
