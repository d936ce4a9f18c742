using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Base class for panels about the selected guardian. A panel hides itself while it does not apply to that guardian, so build it active.</summary>
public abstract class UiSelectedGuardianInfo : UiServerDrivenView
{
    [Inject] public UiSelectedGuardianChangedSignal GuardianChangedSignal { get; set; }
    [Inject] public GuardiansModelChangedSignal GuardiansModelChangedSignal { get; set; }

    protected UniqueGuardianStruct m_selectedGuardian = UniqueGuardianStruct.Null;

    protected static IGuardianDataProvider Guardians => Data.GuardianDataProvider;

    protected string GuardianId => m_selectedGuardian.m_guardianId ?? "";
    protected long UniqueId => Guardians.GetUniqueId(m_selectedGuardian);
    protected bool IsOwn => m_selectedGuardian.m_owner == Data.PlayerDataProvider.GetId();
    protected UiGuardianState State => Guardians.GetState(UniqueId);

    /// <summary>Returns whether the panel applies. Called only while a guardian is selected.</summary>
    public abstract bool ShouldShow();

    /// <summary>Reads the selection again, and shows or hides the panel.</summary>
    public void SetDirty()
    {
        m_selectedGuardian = SelectionModel.SelectedGuardian;
        bool isShown = !m_selectedGuardian.IsNull && ShouldShow();
        if (isShown != SceneObject.ActiveSelf) SceneObject.SetActive(isShown);
        else if (isShown) NotifyDirty();
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        GuardianChangedSignal.AddListener(OnSelectedGuardianChanged);
        GuardiansModelChangedSignal.AddListener(SetDirty);
    }

    protected override void PreDestruct()
    {
        GuardianChangedSignal.RemoveListener(OnSelectedGuardianChanged);
        GuardiansModelChangedSignal.RemoveListener(SetDirty);
        base.PreDestruct();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetDirty();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.CityResources);
    }

    void OnSelectedGuardianChanged(UniqueGuardianStruct guardian) => SetDirty();
}
