/*
 * Carries one modifier from a server change into the ModifierDataModel, through Update on a save
 * and Remove on a delete.
 */
namespace Tarvenor.Model.Modifiers;

/// <summary>Stores or removes a modifier.</summary>
public sealed class ModifierDataModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Shr.Modifier Modifier { get; set; }
    [Inject] public ModifierDataModel Model { get; set; }

    protected override void Save() => Model.Update(Modifier);
    protected override void Delete() => Model.Remove(Modifier);
}
