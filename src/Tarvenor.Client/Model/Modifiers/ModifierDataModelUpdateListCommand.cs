/*
 * Applies a whole list of modifiers by handing Records.ApplyBackwards the model's method for a
 * single record, Update on a save and Remove on a delete.
 */
namespace Tarvenor.Model.Modifiers;

/// <summary>Stores or removes several modifiers.</summary>
public sealed class ModifierDataModelUpdateListCommand : ServerChangeCommand
{
    [Inject] public Shr.ModifierList Modifiers { get; set; }
    [Inject] public ModifierDataModel Model { get; set; }

    protected override void Save() => Records.ApplyBackwards(this, Modifiers.modifiers, Model.Update);
    protected override void Delete() => Records.ApplyBackwards(this, Modifiers.modifiers, Model.Remove);
}
