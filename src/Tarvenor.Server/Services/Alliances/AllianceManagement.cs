/*
 * Handles the requests that found, edit and disband an alliance. Each edit asks the gate for the
 * player's own alliance under the action it needs, checks the new value, and only then opens the
 * row, so a refused request leaves it unchanged. Founding and disbanding pass the members to
 * Membership, which runs the hooks of the other alliance features and notifies players.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Creates, edits and disbands alliances.</summary>
[GameService("alliance")]
sealed class AllianceManagement(
    AllianceBook alliances, AllianceGate gate, AllianceTexts texts, AllianceNews news, AllianceDetails details, Membership membership,
    BotApplicants applicants, AllianceLetters letters, BuildingBook buildings, ResourceBook resources, StaticDataBook definitions)
{
    const int LONGEST_LANGUAGE = 8;

    /// <summary>Free of charge from a certain palace level on.</summary>
    [Method("management/create")]
    Answer Create(long player, Req.Alliance request, PushQueue push)
    {
        // Membership.Enter would move a member out of the old alliance instead of refusing, so
        // membership has to be ruled out here.
        if (alliances.Of(player) != null) throw Refusal.WrongState();
        var (name, tag) = texts.ReadNames(request);
        bool isFree = buildings.PalaceLevel(player) >= definitions.Data.minPalaceLevelForFreeAllianceCreation;
        int price = isFree ? 0 : definitions.Data.allianceCreationPremiumCost;
        // The request carries the cost the client offers. An offer of 300 is refused if the price
        // is 500, while an offer of 500 at a price of 300 costs only 300. A free founding accepts
        // an offer of 0.
        if (price > request.providedAnkhsCost) throw Refusal.PriceChanged();
        resources.Pay(player, Price.In(ResourceName_ANKHS, price));
        var alliance = alliances.Add(name, tag);
        membership.Enter(player, alliance, Shr.AllianceRank.AllianceRank_LEADER, push);
        // Has to follow Enter, because Attract looks up the leader to tell whether a player or a
        // bot leads the alliance.
        applicants.Attract(alliance);
        return alliances.Info(alliance);
    }

    [Method("management/edit")]
    Answer Edit(long player, Req.Alliance request, PushQueue push)
    {
        // One request carries both name and tag, so the player needs both rights, even if only one
        // of them changes.
        gate.Own(player, AllianceAction.EditTag);
        var alliance = gate.Own(player, AllianceAction.EditName);
        // Passing the alliance leaves it out of the search for duplicates, so the tag can change
        // while the name stays.
        var (name, tag) = texts.ReadNames(request, alliance);
        alliances.Edit(alliance);
        (alliance.Name, alliance.Tag) = (name, tag);
        news.TellRenamed(alliance, push);
        return alliances.Info(alliance);
    }

    [Method("management/edit_description")]
    Answer EditDescription(long player, Req.Description request)
    {
        var alliance = gate.Own(player, AllianceAction.EditInfo);
        string text = AllianceTexts.ReadText(request.description, definitions.Data.maximumAllianceDescriptionLength);
        alliances.Edit(alliance).Description = text;
        return details.Message(alliance, player);
    }

    [Method("management/edit_internal_description")]
    Answer EditInternalDescription(long player, Req.Description request)
    {
        var alliance = gate.Own(player, AllianceAction.EditInternalDescription);
        string text = AllianceTexts.ReadText(request.description, definitions.Data.maximumAllianceInternalDescriptionLength);
        alliances.Edit(alliance).InternalDescription = text;
        return details.Message(alliance, player);
    }

    [Method("management/edit_language_flag")]
    Answer EditLanguage(long player, Req.LanguageFlag request)
    {
        var alliance = gate.Own(player, AllianceAction.EditLanguage);
        string language = request.languageFlag;
        // Checks only the form, not whether the language is known: "INT" and "en_US" pass, while
        // an empty text, "en US" or nine letters are refused.
        if (language.Length is 0 or > LONGEST_LANGUAGE || !language.All(letter => char.IsAsciiLetter(letter) || letter is '_' or '-')) throw Refusal.BadText();
        alliances.Edit(alliance).Language = language;
        return alliances.Info(alliance);
    }

    [Method("management/disband")]
    Answer Disband(long player, PushQueue push)
    {
        var alliance = gate.Own(player, AllianceAction.DisbandAlliance);
        // The letters come first, because Disband removes the members and then the alliance
        // itself.
        letters.TellDisbanded(alliance, player, push);
        membership.Disband(alliance, push);
        return Answer.Ack;
    }
}
