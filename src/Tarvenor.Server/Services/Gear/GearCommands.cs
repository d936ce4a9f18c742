using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Gear;

/// <summary>Developer commands for the forge. "clock/finish_all" finishes the running task.</summary>
[DeveloperCommands]
sealed class GearCommands(GearBook gear, ResourceBook resources)
{
    const int LARGEST_AMOUNT = 1_000;

    /// <summary>Adds `amount` finished pieces of `plan` to the inventory, if it has room for all of them.</summary>
    [Method("gear/add")]
    Answer Add(long player, Req.GenericMessage request, PushQueue push)
    {
        var plan = gear.Plan(request.Text("plan"));
        int amount = Amount(request);
        gear.RequireRoom(player, amount);
        for (int i = 0; i < amount; i++) push.Save(player, GearBook.Message(gear.Make(player, plan)));
        return Answer.Ack;
    }

    /// <summary>Adds the materials to craft `plan` `amount` times.</summary>
    [Method("gear/add_materials")]
    Answer AddMaterials(long player, Req.GenericMessage request)
    {
        int amount = Amount(request);
        foreach (var cost in gear.Plan(request.Text("plan")).craftingCosts) resources.Add(player, cost.resourceName, cost.amount * amount);
        return Answer.Ack;
    }

    static int Amount(Req.GenericMessage request) => (int)request.Number("amount", least: 1, most: LARGEST_AMOUNT);
}
