namespace Client;

/// <summary>The stick that aims a dash. The dash starts when the stick is released.</summary>
public sealed class InputJoystickDash : InputJoystick
{
    private static BattleInputState Input => BattleInputState.Instance;

    protected override void WhenPressed(PointerEvent press)
    {
        Input.ForgetAim();
        Input.IsAiming = true;
    }

    protected override void WhenDragged(PointerEvent press)
    {
        base.WhenDragged(press);
        Input.SetAim(Coordinate);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        ResetJoystick();
        // When a window has paused the battle, the player only lets go to answer it. During the countdown to a fight he does want to dash.
        if (!BattlePause.IsHeld || Window<FightTeamStartWnd>.Exist) Input.RaiseDashReleased();
        // Cards are not offered while the player aims, so those that he has earned meanwhile are still waiting.
        else LocalPlayerManager.Instance.LocalPlayer?.BattleCards?.ProcessPendingPicks();
    }

    protected override void ResetJoystick()
    {
        base.ResetJoystick();
        // The last direction is still remembered, and the dash goes there.
        Input.SetAim(default);
        Input.IsAiming = false;
    }
}
