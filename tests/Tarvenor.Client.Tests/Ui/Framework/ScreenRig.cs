/*
 * Gives screen tests a loaded gallery scene, a shared log and simulated clicks on building slots.
 * The constructor loads the scene, closes its message box and steps until that is over, so derived
 * tests start with nothing open.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Engine.Testing;
using Tarvenor.Injection;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>The dialogs and message boxes of the gallery's sample player, all of them closed.</summary>
public abstract class ScreenRig : IDisposable
{
    protected const int PALACE = 1, FARM = 25;

    protected ScreenRig()
    {
        Rig.Load("Gallery.PaidBox");
        UiView.MessageBox!.Close();
        Rig.Step(30);
    }

    protected TestRig Rig { get; } = new TestRig().With(GameAssemblies.All);
    protected List<string> Log { get; } = [];
    protected static IUiSelectionModel Selection => UiView.SelectionModel;

    public void Dispose()
    {
        Rig.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    /// <summary>Simulates a click on a building slot.</summary>
    protected static void Pick(int slot)
    {
        var slots = Get<BuildingSlotModel>();
        // The place is created on the first pick only. Later picks pass the same object, as
        // repeated taps on one building would.
        if (slots.GetSlot(slot) == null) slots.AddSlot(slot, Place(slot));
        Selection.NotifyScenodePicked(slots.GetSlot(slot), BuildingPickMode.DoNothing);
    }

    static SceneObject Place(int slot)
    {
        var place = new SceneObject($"Place {slot}");
        // Inactive until the slot id is set, so the building does not become active without it.
        place.SetActive(false);
        place.Add<Building>(b => b.m_slotId = slot);
        place.SetActive(true);
        return place;
    }
}
