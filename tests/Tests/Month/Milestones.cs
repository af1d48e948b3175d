/*
 * Derives a list of texts from the player's current state, from won stages and open features to
 * bag, town and talents. Of is a lazy iterator, so it reads the state while the caller enumerates,
 * and the same progress gives the same text each time. That lets a caller find news by comparing
 * texts, and makes the wording part of the key.
 */
using Data;

namespace Tests;

/// <summary>Lists what a player has reached. Each entry is news to him once.</summary>
internal static class Milestones
{
    public static IEnumerable<string> Of(PlayerData player)
    {
        var bag = player.DevelopmentData.PackageData;
        var town = player.TownData;
        var development = player.DevelopmentData;
        foreach (var stage in player.PveRecords.Stages.Keys) yield return $"stage {stage}";
        foreach (var row in FunctionOpenConfigTable.Instance.GetAll().Where(row => FeatureUnlock.IsOpen(row.Id, player))) yield return $"feature {row.Id}";
        foreach (var gameEvent in GameEvents.All.Where(gameEvent => gameEvent.IsOpen)) yield return $"event {gameEvent.Name}";
        foreach (var hero in bag.GetHeroes())
        {
            yield return $"hero {hero.ConfigId}";
            // Lists the lower stars too: star 3 yields 1, 2 and 3, so a jump of several stars
            // skips none. Star 0 yields nothing.
            for (var star = 1; star <= hero.EquipExt.Star; star++) yield return $"star {star} of {hero.ConfigId}";
            foreach (var step in PlayerBreakConfigTable.Instance.GetGroup(hero.ConfigId).ToArray())
                if (hero.EquipExt.Level >= step.RequiredLevel) yield return $"break {step.RequiredLevel} of {hero.ConfigId}";
        }
        foreach (var pet in bag.GetPets()) yield return $"pet {pet.ConfigId}";
        foreach (var piece in bag.GetEquippedEquipment()) yield return $"gear of quality {piece.Config!.Quality}";
        foreach (var building in town.BuildTable.Items.Values) yield return $"building {building.ConfigId} at {building.Level}";
        foreach (var recipe in town.MakeTable.MadeCounts.Keys) yield return $"recipe {recipe}";
        foreach (var node in development.TalentData.Items.Values) yield return node.ConfigId < 1000 ? "tree of life" : "time artifacts";
        // Integer division joins the nodes of one ten: 123 and 127 both give "temple 120".
        foreach (var node in development.TampleData.Items.Values) yield return $"temple {node.ConfigId / 10 * 10}";
        // Starts at 2, so level 1 is no milestone.
        for (var level = 2; level <= player.UserAttributes.FoxId; level++) yield return $"fox at {level}";
        for (var level = 2; level <= player.UserAttributes.CatId; level++) yield return $"cat at {level}";
    }
}
