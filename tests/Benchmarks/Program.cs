using Benchmarks;

if (args is [WayInPromises.Play]) return WayInPromises.PlayWayIn();
if (args is [SoftwarePromises.Draw]) return SoftwarePromises.DrawBattle();
if (args is [SoftwarePromises.Surprise]) return SoftwarePromises.DrawSurprise();

// All measurements. A new class with promises has to be added here.
Promise[] promises =
[
    .. CorePromises.All, .. FramePromises.All, .. DataPromises.All, .. FigurePromises.All, .. DrawingPromises.All, .. EffectPromises.All,
    .. PhysicsPromises.All, .. InterfacePromises.All, .. ServerPromises.All, .. BattlePromises.All, .. BrawlPromises.All, .. ViewPromises.All,
    .. SoftwarePromises.All, .. MiniGamePromises.All, .. WayInPromises.All,
];

var chosen = Array.FindAll(promises, promise => args.Length == 0 || args.Any(word => promise.Name.Contains(word, StringComparison.OrdinalIgnoreCase)));
if (chosen is [])
{
    Console.Error.WriteLine($"No promise has such a name. There are: {string.Join(", ", promises.Select(promise => promise.Name))}");
    return 1;
}
var kept = true;
foreach (var promise in chosen)
{
    var figure = promise.Figure();
    // Too high a figure may be due to a busy machine, so it is measured up to two more times.
    for (var again = 0; again < 2 && figure > promise.Most; again++) figure = Math.Min(figure, promise.Figure());
    kept &= figure <= promise.Most;
    Console.WriteLine($"{promise.Name} {figure:0.###} {promise.Unit} {(double.IsFinite(promise.Most) ? $"{promise.Most:0.###}" : "-")}{(figure <= promise.Most ? "" : "  BROKEN")}");
}
return kept ? 0 : 1;
