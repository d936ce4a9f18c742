/*
 * Turns the signals of one kind of entity into calls on its view. A subclass passes its own
 * signals to ListenToEntities and ListenToSelection and says how its model drops an entity. Adding
 * and removing obey the observers argument, which tells whether the view or the model is meant,
 * while an update goes to the view regardless. Selection signals carry only a tile, so the entity
 * is looked up through the view.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Passes the signals of one kind of entity on to its view, and lets go of a selected entity that is removed.</summary>
public abstract class WmEntityMediator<TView, T> : WmSceneMediator where TView : WmEntityView<T> where T : AbstractWmPointOfInterest
{
    [Inject] public TView View { get; set; }
    [Inject] public MapResetSignal MapResetSignal { get; set; }
    [Inject] public MapDataClearSelectionSignal MapDataClearSelectionSignal { get; set; }

    /// <summary>A model does not drop a removed entity by itself.</summary>
    protected abstract void RemoveFromModel(T entity);

    /// <summary>Runs after the view has been updated.</summary>
    protected virtual void NotifyUpdated(T entity, bool isSelected) { }

    protected virtual void Deselect() => ClearSelection(closeAtOnce: false);

    protected void ClearSelection(bool closeAtOnce)
    {
        MapDataClearSelectionSignal.Dispatch();
        UiView.DialogManager?.Drop(SelectionScreens.OnMap, closeAtOnce);
    }

    protected void ListenToEntities(Signal<T, int> added, Signal<T, int, bool> updated, Signal<T, int> removed)
    {
        Listen(added, OnAdded);
        Listen(updated, OnUpdated);
        Listen(removed, OnRemoved);
        Listen(MapResetSignal, (_, _) => View.ResetMap());
    }

    protected void ListenToSelection(Signal<int, int> selected, Signal<int, int> unselected)
    {
        Listen(selected, (x, y) => ShowSelection(x, y, isSelected: true));
        Listen(unselected, (x, y) => ShowSelection(x, y, isSelected: false));
    }

    void OnAdded(T entity, int observers)
    {
        if (observers.Includes(WmEntityObservers.View)) View.Add(entity);
    }

    void OnUpdated(T entity, int observers, bool changedRenderable)
    {
        bool isSelected = View.IsSelected(entity);
        View.Update(entity, isSelected, changedRenderable);
        NotifyUpdated(entity, isSelected);
    }

    void OnRemoved(T entity, int observers)
    {
        // Asked before the entity leaves the model and the view, so that the answer does not
        // depend on what the removal does. Deselect comes last, when both have let go.
        bool isSelected = View.IsSelected(entity);
        if (observers.Includes(WmEntityObservers.Model)) RemoveFromModel(entity);
        if (observers.Includes(WmEntityObservers.View)) View.Remove(entity);
        if (isSelected) Deselect();
    }

    void ShowSelection(int x, int y, bool isSelected)
    {
        // Nothing happens if the tile holds no entity of this kind. A selection leaves the look as
        // it is, so the renderable is kept.
        if (View.Find(new(x, y)) is { } entity) View.Update(entity, isSelected, updateRenderable: false);
    }
}
