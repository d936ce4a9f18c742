/*
 * Checks the floaters that offer something beside the city view: when they are visible, what they
 * count and what a click selects. The rig has a sample player, and the tests change models or
 * dispatch signals and then look at the floaters. Models, the modifier list and the data provider
 * are prepared before the marches floater is built, so that its first frames already show the
 * final state.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Floaters;
using static Tarvenor.Client.Tests.Ui.Widgets.WidgetRig;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class FloaterTests : IDisposable
{
    readonly WidgetRig _rig = new WidgetRig().WithPlayer();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Hide_while_something_else_matters_and_come_back()
    {
        var (chest, marches) = (_rig.Canvas.Floater<UiChestFloater>("resource/m_storageGold", "Open"), _rig.Canvas.MarchesFloater());
        marches.m_showWhenBuildingIsSelected = true;
        _rig.Rig.Step();
        (bool, bool) Seen() => (chest.SceneObject.ActiveSelf, marches.SceneObject.ActiveSelf);
        Assert.Equal((true, true), Seen());

        chest.BuildingSelected.Dispatch(4, default);
        Assert.Equal((false, true), Seen());
        // Reasons to hide are kept apart: deselecting the building does not bring the chest back
        // while the tutorial step is active. The signals are dispatched through the chest yet
        // reach the marches floater too, so both share them. That floater ignores the selected
        // building because of its flag, but not the tutorial or the stopped rendering.
        chest.TutorialStepActive.Dispatch(true);
        chest.PointOfInterestDeselected.Dispatch(PointOfInterestType.None);
        Assert.Equal((false, false), Seen());
        chest.TutorialStepActive.Dispatch(false);
        Assert.Equal((true, true), Seen());
        chest.SceneRenderingChangedSignal.Dispatch(false);
        Assert.Equal((false, false), Seen());
    }

    [Fact]
    public void A_guardian_calls_when_there_is_enough_of_his_material()
    {
        const string FELINE = "MONSTER_ASSASSIN_FELINE";
        var floater = _rig.Canvas.GuardianReadyFloater();
        _rig.Rig.Step();
        Assert.False(floater.SceneObject.ActiveSelf);

        Get<CityResourcesModel>()
            .SetValue(new() { resourceName = UiView.Data.GuardianDataProvider.GetRequiredMaterialType(FELINE), amount = 20, maxAmount = 1e9 });
        // The test itself announces the change after writing to the model; one frame later the
        // floater can be clicked.
        floater.CityResourcesModelChangedSignal.Dispatch();
        _rig.Rig.Step();
        _rig.Rig.Click(_rig.Rig.Label("Summon"));
        Assert.Equal(new(FELINE, 7), UiView.SelectionModel.SelectedGuardian);
    }

    [Theory]
    [InlineData(0, false, "0/2", false)]
    [InlineData(301, false, "0/3|5m\u00A01s", false)]
    [InlineData(300, false, "0/3|5m\u00A00s", true)]
    [InlineData(300, true, "1m\u00A030s", false)]
    public void Marches_are_counted_until_an_attack_comes(int boostSeconds, bool isAttacked, string seen, bool pulses)
    {
        long now = UiView.Data.ServerTimeModel.CurrentTime;
        Shr.Modifier boost = new()
        {
            id = 1,
            appliesTo = Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT,
            source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
            value = new() { summand = 1 },
            expiresAt = now + boostSeconds,
        };
        // The boost raises the limit of marches from 2 to 3 and shows its remaining time. The
        // pulse starts at exactly 300 s: 301 s left, shown as "5m 1s", does not pulse yet.
        if (boostSeconds > 0) Get<ModifierDataModel>().Initialize([boost]);
        // An attack takes precedence: its 90 s replace both the count and the boost's time, and
        // the pulse stops although the boost has 300 s left.
        if (isAttacked) UiView.Data.IncomingReportsDataProvider = DispatchProxy.Create<IIncomingReportsDataProvider, Attack>();
        var floater = _rig.Canvas.MarchesFloater();
        _rig.Rig.Step(2);
        // The pattern strips the markup tags, so the comparison concerns the words alone.
        Assert.Equal(seen, Regex.Replace(string.Join('|', _rig.Rig.VisibleTexts()), "<.*?>", ""));
        Assert.Equal(pulses, floater.m_scaleAnim.IsPlaying);
    }

    /// <summary>Enemies will attack in a minute and a half.</summary>
    public class Attack : DispatchProxy
    {
        /// <summary>
        /// Answers the whole interface without implementing it: yes to each question that returns a
        /// bool, and a time 90 s ahead to the others. A member returning another kind of value
        /// would fail when the answer is cast. DispatchProxy derives a type from Attack at run
        /// time, so the class must not be sealed.
        /// </summary>
        protected override object Invoke(MethodInfo? question, object?[]? args) =>
            question!.ReturnType == typeof(bool) ? true : UiView.Data.ServerTimeModel.CurrentTime + 90;
    }
}
