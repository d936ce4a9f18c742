using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Shows one aspect of a guardian on a card. Decorators form a tree, and the owner of the card applies its root.</summary>
public abstract class UiGuardianDecorator : UiServerDrivenView
{
    [Authored] public UiGuardianDecorator[] m_decorators = [];

    protected static IGuardianDataProvider Guardians => Data.GuardianDataProvider;

    /// <summary>Updates this decorator and then its children.</summary>
    public void Apply(string guardianId, int ownerId)
    {
        OnApply(guardianId, ownerId);
        foreach (var decorator in m_decorators) decorator.Apply(guardianId, ownerId);
    }

    public abstract void OnApply(string guardianId, int ownerId);

    protected static bool IsOwn(int ownerId) => ownerId == Data.PlayerDataProvider.GetId();

    /// <summary>The player owns enough material to summon the guardian, or for its next evolution.</summary>
    protected static bool IsMaterialReady(string guardianId, int ownerId) =>
        Guardians.CanSummonOrEvolve(guardianId, Guardians.GetUniqueId(guardianId, ownerId));
}
