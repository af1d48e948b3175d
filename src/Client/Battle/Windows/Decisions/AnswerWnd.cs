namespace Client;

/// <summary>Asks the player a question. The caller that opens the window sets an action for each answer; each runs once at most.</summary>
public abstract class AnswerWnd : DecisionWnd
{
    private Action? actionConfirm, actionCancel;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public Action? ActionCancle { set => actionCancel = value; }

    public override void UnInit()
    {
        actionConfirm = null;
        actionCancel = null;
        base.UnInit();
    }

    protected abstract void Close();

    protected void Confirm()
    {
        OneShot.Run(ref actionConfirm);
        Close();
    }

    private void OnClickButtonCancle()
    {
        OneShot.Run(ref actionCancel);
        Close();
    }
}
