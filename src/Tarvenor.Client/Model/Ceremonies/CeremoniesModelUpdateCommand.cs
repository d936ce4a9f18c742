/*
 * Carries a ceremony from the server into CeremoniesModel: a save ends in Update, a delete in
 * Remove.
 */
namespace Tarvenor.Model.Ceremonies;

/// <summary>Stores or removes a ceremony.</summary>
public sealed class CeremoniesModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Resp.Ceremony Ceremony { get; set; }
    [Inject] public CeremoniesModel Model { get; set; }

    protected override void Save() => Model.Update(Ceremony);
    protected override void Delete() => Model.Remove(Ceremony);
}
